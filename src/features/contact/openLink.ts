import { canOpenUrl } from '@/platform/links';
import { ensureProtocol } from '@/shared/externalUrls';
import { openOutside } from '@/shared/openOutside';

/** Treats a link without a scheme as a website. The dot distinguishes "example.org:8080" from "tel:7368". */
export const withScheme = (link: string) => (/^[a-z][a-z\d+-]*:/i.test(link) ? link : ensureProtocol(link));

/** Does nothing when the phone has no app for the link. */
export async function openLink(link?: string) {
  const url = link && withScheme(link);
  if (url && (await canOpenUrl(url))) await openOutside(url);
}
