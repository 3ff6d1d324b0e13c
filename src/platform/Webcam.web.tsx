/*
 * Shows the camera's live picture and hands back one still of it as a JPEG file. An effect asks
 * for the camera on mount and feeds the stream to the video element, whose first loaded frame
 * enables the button that takes the picture. The outcome leaves through `onEnd`: a file, a
 * refusal, a camera that can't be had, or nothing after cancelling.
 */
import { useEffect, useRef, useState } from 'react';
import { DialogButtons } from './DialogButtons';
import type { PhotoLabels } from './photos';

interface Props {
  labels: PhotoLabels;
  onEnd: (answer?: File | 'denied' | 'missing') => void;
}

function takePicture(video: HTMLVideoElement): Promise<File | undefined> {
  const canvas = document.createElement('canvas');
  // The stream's own pixel size, not the size on the page, so the file isn't scaled down to the
  // preview's 400 points.
  canvas.height = video.videoHeight;
  canvas.width = video.videoWidth;
  canvas.getContext('2d')?.drawImage(video, 0, 0);
  return new Promise((resolve) => {
    canvas.toBlob(
      (blob) => resolve(blob ? new File([blob], 'photo.jpg', { type: 'image/jpeg' }) : undefined),
      'image/jpeg',
    );
  });
}

/** What the device's camera sees, and a button that takes the picture. */
export default function Webcam({ labels, onEnd }: Props) {
  const video = useRef<HTMLVideoElement>(null);
  // Holds the callback for the effect, which thus needn't depend on it and ask for the camera
  // again at a new render.
  const end = useRef(onEnd);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const stream = navigator.mediaDevices.getUserMedia({ video: { height: 1440, width: 1920 } });
    stream.then(
      (source) => {
        if (video.current) video.current.srcObject = source;
      },
      (error: DOMException) => end.current(error.name === 'NotAllowedError' ? 'denied' : 'missing'),
    );
    // Goes through the promise, so that a camera that is granted only after unmounting is stopped
    // as well; otherwise it would stay on.
    return () => {
      void stream.then(
        (source) => {
          for (const track of source.getTracks()) track.stop();
        },
        () => undefined,
      );
    };
  }, []);
  return (
    <>
      <video
        autoPlay
        muted
        onLoadedData={() => setIsReady(true)}
        playsInline
        ref={video}
        style={{
          aspectRatio: '4 / 3',
          background: '#000000',
          marginBottom: 12,
          objectFit: 'cover',
          width: 400,
          maxWidth: '100%',
        }}
      />
      <DialogButtons
        buttons={[
          { label: labels.labelCancel, onTap: () => onEnd() },
          {
            isDisabled: !isReady,
            label: labels.labelTake,
            onTap: async () => onEnd(video.current ? await takePicture(video.current) : undefined),
          },
        ]}
      />
    </>
  );
}
