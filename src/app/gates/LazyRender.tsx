import { type ReactNode, useEffect, useState } from 'react';

import { device } from '@/platform/device';

/** Lets Android open a modal before it draws what stands in it. */
export function LazyRender({ children }: { children: ReactNode }) {
  const [isOpen, setIsOpen] = useState(device.system !== 'android');
  useEffect(() => {
    const timer = setTimeout(() => setIsOpen(true), 50);
    return () => clearTimeout(timer);
  }, []);
  return isOpen && children;
}
