import { useOnFocus } from '@/shared/hooks/useOnFocus';

import { useAppNavigation } from './navigation';

/** Redirects a screen that was opened without its record, which a link or a tenant message can't supply. */
export function Redirect({ to }: { to: 'events-overview' | 'news-overview' }) {
  const navigation = useAppNavigation();
  useOnFocus(() => navigation.popTo(to));
  return null;
}
