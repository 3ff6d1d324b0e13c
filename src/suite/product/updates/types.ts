/** News of the service. */
export interface ProductUpdate {
  createDate: string;
  /** Markdown. */
  description: string;
  id: number;
  imageUrl?: string | null;
  /** The language that it is written in. */
  locale?: string | null;
  title: string;
}
