/*
 * Renders the given sections into the element with the id root, inside a navigation container.
 * Nothing is drawn until the fonts have loaded, so the element gallery-ready also tells a script
 * outside when it can take a picture.
 */
import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { createRoot } from 'react-dom/client';
import { View } from 'react-native';
import { loadFonts } from '../../src/ui/theme/fonts';

/** Shows the section that the address names, or all of them one below the other. */
export function showGallery(sections: Record<string, ComponentType>) {
  const wanted = new URLSearchParams(window.location.search).get('section');
  // With ?section=buttons only that entry remains, while an unknown name leaves an empty page.
  const shown = Object.entries(sections).filter(([name]) => !wanted || name === wanted);
  const root = document.getElementById('root');
  if (root) createRoot(root).render(<Gallery sections={shown} />);
}

function Gallery({ sections }: { sections: [string, ComponentType][] }) {
  const [isReady, setReady] = useState(false);
  useEffect(() => {
    loadFonts().then(() => setReady(true));
  }, []);
  if (!isReady) return null;
  return (
    <NavigationContainer>
      <View style={{ padding: 16, gap: 16 }} id="gallery-ready">
        {sections.map(([name, Section]) => (
          <Section key={name} />
        ))}
      </View>
    </NavigationContainer>
  );
}
