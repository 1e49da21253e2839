import { UiLogger } from '@/components';
import { canOpenUrl } from '@/platform/links';
import { ensureProtocol } from '@/shared/externalUrls';
import { composeMail, openOutside } from '@/shared/openOutside';

/** Treats a link without a scheme as a website. The dot distinguishes "example.org:8080" from "tel:7368". */
export const withScheme = (link: string) => (/^[a-z][a-z\d+-]*:/i.test(link) ? link : ensureProtocol(link));

/** Does nothing when the phone has no app for the link. `kind` names it in the log. */
export async function openLink(link: string | undefined, kind: 'phone number' | 'address' | 'web') {
  if (!link) return;
  const url = withScheme(link);
  if ((await canOpenUrl(url)) && !(await openOutside(url))) UiLogger.error(`Link support error - ${kind}`);
}

export async function openMail(link: string | undefined) {
  if (link && !(await composeMail({ to: link }))) UiLogger.error('Link support error - email');
}
