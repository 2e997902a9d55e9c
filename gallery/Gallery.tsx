/*
 * Uses the hash of the URL as the gallery's only navigation state. Pressing an entry or a page's
 * header writes the hash, the `hashchange` listener copies it into React state, and the new name
 * decides what is rendered. A page's module is loaded when it is opened, and a failure to load
 * appears as text below the header.
 */
import { OverlayHost } from '@pelloq/ui-kit/overlay';
import { Text } from '@pelloq/ui-kit/text';
import { Palette } from '@pelloq/ui-kit/theme';
import { type ComponentType, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { pages } from './pages';

/** Displays the page named in the URL after "#", or the list of all pages. */
export function Gallery() {
  const [name, setName] = useState(getPageName);

  useEffect(() => {
    const updateName = () => setName(getPageName());
    window.addEventListener('hashchange', updateName);
    return () => window.removeEventListener('hashchange', updateName);
  }, []);

  // The key gives each page a fresh `OpenPage`, so the title, content or error of the previous
  // page can't linger while the next one loads.
  return (
    <SafeAreaProvider>
      <OverlayHost>{name in pages ? <OpenPage key={name} name={name} /> : <Index />}</OverlayHost>
    </SafeAreaProvider>
  );
}

/**
 * "#badge" gives "badge". Without a hash the result is an empty string, which leads to the list.
 */
const getPageName = () => window.location.hash.slice(1);

/**
 * Doesn't touch the state itself, the listener in `Gallery` does that. The browser's back button
 * therefore works too.
 */
const open = (name: string) => {
  window.location.hash = name;
};

function Index() {
  return (
    <ScrollView style={styles.index}>
      {Object.keys(pages).map(name => (
        <Pressable key={name} accessibilityRole="link" style={styles.entry} onPress={() => open(name)}>
          <Text style={styles.name}>{name}</Text>
        </Pressable>
      ))}
    </ScrollView>
  );
}

function OpenPage({ name }: { name: string }) {
  const [page, setPage] = useState<{ title: string; Page: ComponentType }>();
  const [error, setError] = useState('');

  // Stores the loaded module itself, which has to export `title` and `Page`. Until then the header
  // shows the name.
  useEffect(() => {
    pages[name]().then(setPage, error => setError(String(error)));
  }, [name]);

  return (
    <View style={styles.page}>
      <Pressable accessibilityRole="link" style={styles.header} onPress={() => open('')}>
        <Text style={styles.title}>{page?.title ?? name}</Text>
      </Pressable>
      {error ? <Text style={styles.error}>{error}</Text> : null}
      {page ? <page.Page /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  index: { backgroundColor: Palette.Ribs.Background },
  entry: { padding: 16, marginBottom: 1, backgroundColor: '#fff' },
  name: { fontSize: 16, color: Palette.Text.Primary },
  page: { flex: 1, backgroundColor: Palette.Ribs.Background },
  header: { height: 44, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff' },
  title: { fontSize: 17, fontWeight: 'bold', color: Palette.Text.Primary },
  error: { padding: 16, color: Palette.Text.Error },
});
