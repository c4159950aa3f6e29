export interface ShortLink {
  title: string;
  text: string;
  /** The URL of the picture beside the title. */
  picture?: string;
  /** The purpose of the link, and the channel by which the owner shares it. */
  properties: { feature: string; channel: string; stage?: string };
  data: { canonicalIdentifier: string };
  /** The URL that the link opens. */
  $desktop_url: string;
}
