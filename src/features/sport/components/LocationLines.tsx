import { KsUiAnnotation } from '@/components';

/** What stands under a location's name, in its tile and in its row. */
export function LocationLines({ type, address }: { type?: string; address?: string }) {
  return (
    <>
      {!!type && <KsUiAnnotation icon="tag">{type}</KsUiAnnotation>}
      {!!address && <KsUiAnnotation icon="location">{address}</KsUiAnnotation>}
    </>
  );
}
