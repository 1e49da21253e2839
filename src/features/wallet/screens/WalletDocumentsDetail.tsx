import type { ScreenProps } from '@/routes/navigation';

import { NewDocument } from '../components/DocumentForm';

/** Names and stores the photo that the document camera has just taken. */
export function WalletDocumentsDetail({ route }: ScreenProps<'wallet-documents-detail'>) {
  const { path, walletDir } = route.params;
  return <NewDocument path={path} walletDir={walletDir} fieldTestID="wallet-media.new-file.documents" />;
}
