import type { UserInfo } from '@pelloq/application';
import { LightBgTag } from '@pelloq/ui-kit/tag';
import { getIDcardInfo } from './identity';

/** Tag showing whether the user's identity has been verified by ID card. */
export function VerificationTag({ user }: { user: UserInfo }) {
  const { text, color } = getIDcardInfo(user);
  return <LightBgTag title={text} color={color} />;
}
