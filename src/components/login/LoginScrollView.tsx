import { LoginChooser } from './LoginChooser';
import { type SignInEvents, useSignIn } from './useSignIn';

type Props = Pick<SignInEvents, 'onSuccess'> & { isTitleHidden?: boolean; testID?: string };

/** The sign-in methods, inline in a screen. */
export function LoginScrollView({ onSuccess, ...props }: Props) {
  const { signIn, busyMethod } = useSignIn();
  return (
    <LoginChooser {...props} busyMethod={busyMethod} onChoose={(method) => signIn(method, { onSuccess })} />
  );
}
