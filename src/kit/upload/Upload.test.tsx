import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { UiLogger } from '@/kit/base/UiLogger';
import { pickFile } from '@/platform/pickers';

import { Upload } from './Upload';

jest.mock('@/platform/pickers', () => ({ pickFile: jest.fn() }));

test('the picked file shows until it is removed; a failed pick is logged and keeps it', async () => {
  const attest = { uri: 'file:///attest.pdf', name: 'attest.pdf', size: 1536 };
  const logError = jest.spyOn(UiLogger, 'error').mockImplementation();
  const onChangeFile = jest.fn();
  render(<Upload accessibilityLabel="Kies een bestand" onChangeFile={onChangeFile} />);
  const pick = () => fireEvent.press(screen.getByRole('button', { name: 'Kies een bestand' }));

  jest.mocked(pickFile).mockResolvedValueOnce(attest);
  pick();
  expect(await screen.findByText('attest.pdf')).toBeVisible();
  expect(screen.getByText('(1.5 KB)')).toBeVisible();
  expect(onChangeFile).toHaveBeenLastCalledWith(attest);

  jest.mocked(pickFile).mockRejectedValueOnce(new Error('no storage left'));
  pick();
  await waitFor(() => expect(logError).toHaveBeenCalled());
  expect(screen.getByText('attest.pdf')).toBeVisible();

  fireEvent.press(screen.getByRole('button', { name: 'Verwijder' }));
  expect(screen.queryByText('attest.pdf')).toBeNull();
  expect(onChangeFile).toHaveBeenLastCalledWith(null);
});
