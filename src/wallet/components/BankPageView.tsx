import type { WebViewProps } from '@/platform/webViewTypes';

interface BankPageViewProps {
  address: string;
  headers?: WebViewProps['headers'];
  script?: string;
  /** Hears each address before it opens, and says whether it may. */
  onAddress: (address: string) => boolean;
  onMessage?: (text: string) => void;
  /** Shown over the page. */
  loadingMessage?: string;
}

/** The page of a bank or e-wallet, on which a payment or a link ends at an address of the service. */
export const BankPageView = (_props: BankPageViewProps) => null;
