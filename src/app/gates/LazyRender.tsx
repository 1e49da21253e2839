import { type ReactNode, useEffect, useState } from 'react';

import { device } from '@/platform/device';

/** Delays its children, so that Android opens the modal before they render. */
export function LazyRender({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(device.system !== 'android');
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), 50);
    return () => clearTimeout(timer);
  }, []);
  return isOpen && children;
}
