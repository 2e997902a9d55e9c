import type { UserInfo } from '@pelloq/application';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { getIDcardInfo } from './identity';

/** Whether the user has proved to be the person of an ID card. */
export function VerificationTag({ user }: { user: UserInfo }) {
  const { text, color } = getIDcardInfo(user);
  return <LightBgTag title={text} color={color} />;
}
