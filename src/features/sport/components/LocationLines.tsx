import { KsUiAnnotation } from '@/components';

/** The lines below a location's name, in its tile and in its row. */
export function LocationLines({ type, address }: { type?: string; address?: string }) {
  return (
    <>
      {!!type && <KsUiAnnotation icon="tag">{type}</KsUiAnnotation>}
      {!!address && <KsUiAnnotation icon="location">{address}</KsUiAnnotation>}
    </>
  );
}
