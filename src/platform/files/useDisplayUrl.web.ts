import { useEffect, useState } from 'react';

import { disk } from '../simulated';
import { toPath } from './paths';

/** A file of the simulated phone gets an object URL, which is undefined until the file has been read. */
export function useDisplayUrl(location?: string): string | undefined {
  const path = location && toPath(location);
  const storedPath = path?.startsWith(`${disk.ROOT}/`) ? path : undefined;
  const [loaded, setLoaded] = useState<{ path: string; url: string }>();

  useEffect(() => {
    if (!storedPath) return;
    // A missing file gives an empty image, so that the view reports an error as it does on a phone.
    const objectUrl = disk.get(storedPath).then((file) => URL.createObjectURL(file?.content ?? new Blob()));
    let isCurrent = true;
    void objectUrl.then((url) => isCurrent && setLoaded({ path: storedPath, url }));
    return () => {
      isCurrent = false;
      setLoaded(undefined);
      void objectUrl.then(URL.revokeObjectURL);
    };
  }, [storedPath]);

  if (!storedPath) return location;
  return loaded?.path === storedPath ? loaded.url : undefined;
}
