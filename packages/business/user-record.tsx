import { useApplicationContext } from '@pelloq/application';
import { useQueryState } from '@pelloq/hooks';
import { useToken } from '@pelloq/http/session';
import { Query } from '@pelloq/ui-kit/query';
import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent } from 'react';

/**
 * Whether the signed-in user's record is there, for `Query`. It comes with the sign-in; a screen that is shown without it
 * asks for it again.
 */
export function useUserRecord() {
  const { userInfo, refreshUserInfo } = useApplicationContext();
  const { isLogin } = useToken();
  const isFocused = useIsFocused();
  const { state, run } = useQueryState<unknown>(true);
  const isMissing = isLogin && userInfo.id === undefined;

  const refetch = () => run(refreshUserInfo).catch(ignore);
  const ask = useEffectEvent(refetch);
  useEffect(() => {
    if (isMissing && isFocused) void ask();
  }, [isMissing, isFocused]);

  return isMissing ? { loading: state.loading, error: state.error, refetch } : { loading: false };
}

/** For a screen that begins with what the user's record holds: a command can open it before that has come. */
export function withUserRecord<Props extends object>(Screen: ComponentType<Props>) {
  return function UserRecord(props: Props) {
    const record = useUserRecord();
    return (
      <Query queryResult={record}>
        <Screen {...props} />
      </Query>
    );
  };
}

const ignore = () => {};
