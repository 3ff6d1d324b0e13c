/**
 * Accepts 'video/mp4', but neither 'image/png' nor a missing type.
 */
export const isVideoMime = (mime: string | null | undefined) => mime?.startsWith('video/') === true;
