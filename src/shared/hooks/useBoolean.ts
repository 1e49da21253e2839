import { type Dispatch, type SetStateAction, useState } from 'react';

type Switches = { toggle(): void; on(): void; off(): void; set: Dispatch<SetStateAction<boolean>> };

export function useBoolean(initial = false): [boolean, Switches] {
  const [value, set] = useState(initial);
  // Stable references, so that they are safe as listeners and effect dependencies.
  const [switches] = useState<Switches>(() => ({
    toggle: () => set((current) => !current),
    on: () => set(true),
    off: () => set(false),
    set,
  }));
  return [value, switches];
}
