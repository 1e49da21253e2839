import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { Button } from '@/kit/button/Button';

import { FormTextField } from './fields';
import { email, required } from './rules';
import { useForm } from './useForm';

function Example({ asksCity, onValid }: { asksCity?: boolean; onValid?: () => void }) {
  const form = useForm(
    { email: '', city: '', hidden: 'kept' },
    { email: [email('Ongeldig')], city: [asksCity && required('Verplicht')] },
  );
  return (
    <>
      <FormTextField form={form} name="email" label="E-mail" />
      {asksCity && <FormTextField form={form} name="city" label="Gemeente" />}
      <Button onPress={() => form.submit(onValid ?? (() => {}))}>Volgende</Button>
    </>
  );
}

const type = (text: string) => act(async () => fireEvent.changeText(screen.getByLabelText('E-mail'), text));
const submit = () => act(async () => fireEvent.press(screen.getByLabelText('Volgende')));

test('an error shows once the field is left, and then follows the typing', async () => {
  render(<Example asksCity />);
  await type('an');
  expect(screen.queryByText('Ongeldig')).toBeNull();

  await act(async () => fireEvent(screen.getByLabelText('E-mail'), 'blur'));
  expect(screen.getByText('Ongeldig')).toBeTruthy();
  expect(screen.getByLabelText('E-mail').props.accessibilityHint).toBe('Ongeldig');
  expect(screen.queryByText('Verplicht')).toBeNull();

  await type('an@mail.be');
  expect(screen.queryByText('Ongeldig')).toBeNull();
});

test('a submit follows the current rules and includes hidden fields', async () => {
  const onValid = jest.fn();
  render(<Example onValid={onValid} />);
  screen.rerender(<Example onValid={onValid} asksCity />);
  await type('an@mail.be');
  await submit();
  expect(screen.getByText('Verplicht')).toBeTruthy();
  expect(onValid).not.toHaveBeenCalled();

  screen.rerender(<Example onValid={onValid} />);
  await submit();
  expect(onValid.mock.calls).toEqual([[{ email: 'an@mail.be', city: '', hidden: 'kept' }]]);
});
