/*
 * Home card with the newest news by category. It keeps the selected category itself, because the
 * header's link passes it to the list screen, which then opens on the same category.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { HomeCard, HomeCardContent } from '../home-cards/HomeCard';
import { HomeSectionHeader } from '../home-cards/HomeSectionHeader';
import { DynamicTabs } from './DynamicTabs';
import { useDynamicTabs } from './useDynamicTabs';

export function HomeDynamicSection() {
  const navigation = useNavigation();
  const { dynamicTabs, loading } = useDynamicTabs();
  // The empty string is the code of the tab for all categories, which is also the first tab, so
  // the link is right before any tab has been changed.
  const [categoryId, setCategoryId] = useState('');

  return (
    <HomeCard style={styles.card}>
      <HomeSectionHeader
        title="Merridan动态"
        more
        onPress={() => navigation.navigate('DynamicListScreen', { categoryId })}
      />
      <HomeCardContent loading={loading} rows={10}>
        {dynamicTabs.length > 0 && <DynamicTabs tabs={dynamicTabs} onTabChange={setCategoryId} />}
      </HomeCardContent>
    </HomeCard>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
});
