/*
 * Puts a member's name, an optional role badge and any extra content of the caller in one row.
 */
import { Text } from '@pelloq/ui-kit/text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '../colors';

type MemberHeadingProps = {
  name: string;
  roleName?: string;
  /** Content to the right of the user's role. */
  children?: ReactNode;
};

export const MemberHeading = ({ name, roleName, children }: MemberHeadingProps) => (
  <View style={styles.heading}>
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    {roleName && (
      <Text numberOfLines={1} style={styles.role}>
        {roleName}
      </Text>
    )}
    {children}
  </View>
);

/**
 * Name and role can both shrink and are limited to one line, so long texts are cut off instead of
 * pushing the children out of the row. The children get no such limit here.
 */
const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flexShrink: 1, fontSize: 16, fontWeight: 'bold', color: Colors.Text },
  role: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 2,
    fontSize: 10,
    color: Colors.PrimaryColor,
    backgroundColor: Colors.Chosen,
  },
});
