import { Colors } from '@pelloq/business/look';
import { Badge } from '@pelloq/ui-kit/badge';
import { useEmitter } from '@pelloq/ui-kit/emitter';
import { useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Images } from '../images';
import { EMITTER_MESSAGE_COUNT } from '../messages/events';

type TabIconProps = { source: ImageSourcePropType; count?: number };

export function TabIcon({ source, count = 0 }: TabIconProps) {
  return (
    <View>
      <Image source={source} style={styles.icon} />
      {count > 0 && (
        <Badge
          content={count}
          maxCount={99}
          position="top-right"
          countStyle={styles.count}
          color={Colors.DangerColor}
        />
      )}
    </View>
  );
}

export function MessageTabIcon({ focused }: { focused: boolean }) {
  const [count, setCount] = useState(0);
  useEmitter(EMITTER_MESSAGE_COUNT, setCount);

  return <TabIcon source={focused ? Images.ic_message_checked : Images.ic_message_unchecked} count={count} />;
}

const styles = StyleSheet.create({
  icon: { width: 24, height: 24 },
  count: { fontSize: 9 },
});
