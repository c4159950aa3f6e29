/** A short link, as its service is asked for it. */
export interface ShortLink {
  title: string;
  text: string;
  /** The address of what is shown beside the title. */
  picture?: string;
  /** What the link is for, and by which way it is handed on. */
  properties: { feature: string; channel: string; stage?: string };
  data: { canonicalIdentifier: string };
  /** Where it leads. */
  $desktop_url: string;
}
