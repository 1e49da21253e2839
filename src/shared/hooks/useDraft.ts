import { useState } from 'react';

/** A working copy of `value` for an editor, reset each time the editor opens. If never changed, it is a snapshot. */
export function useDraft<Value>(value: Value, isOpen: boolean) {
  const [draft, setDraft] = useState(value);
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    if (isOpen) setDraft(value);
  }
  return [draft, setDraft] as const;
}
