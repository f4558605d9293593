/*
 * Puts the home tab of the voice mode together around one VoiceHome, which the header, the lists
 * and two small observers share. The page itself observes none of its state. Reversal and Prompt
 * each watch their own part, so that a new prompt renders Prompt again and leaves the lists alone.
 */
import { StyleSheet, View } from 'react-native';

import { useScreenFocus } from '@/app/useScreenFocus';
import { Announcement } from '@/components/Announcement';
import { colors } from '@/components/theme';
import { useObserved } from '@/utils/Observed';

import { PromptBox } from '../PromptBox';

import { HomeLists } from './HomeLists';
import { destination } from './stations/spoken';
import { useVoiceHome } from './useVoiceHome';
import { VoiceHeader } from './VoiceHeader';
import type { VoiceHome } from './VoiceHome';

/** The home tab of the voice mode. */
export function BlindPersonHomePage({ hasBack = false }: { hasBack?: boolean }) {
  const home = useVoiceHome();
  const isFocused = useScreenFocus();
  // The hook can return nothing, and the page is then blank. Both hooks stand above this return,
  // as their order must not change between renders.
  if (!home) return null;
  return (
    <View style={styles.page}>
      <VoiceHeader
        hasBack={hasBack}
        onRefresh={home.refresh}
        onOpenSettings={home.openSettings}
        onLeave={home.leaveVoiceMode}
      />
      <HomeLists home={home} />
      <Reversal home={home} />
      {isFocused && <Prompt home={home} />}
    </View>
  );
}

/** The same as a screen of its own. */
export const BlindPersonHomeRoute = () => <BlindPersonHomePage hasBack />;

function Reversal({ home }: { home: VoiceHome }) {
  const { etName } = useObserved(home.reversal);
  return <Announcement text={etName ? destination(etName) : ''} />;
}

/**
 * With the id as its key, each prompt gets a new box, even where the words are the same as before.
 */
function Prompt({ home: { prompts } }: { home: VoiceHome }) {
  const { prompt } = useObserved(prompts.state);
  return (
    prompt && (
      <PromptBox
        key={prompt.id}
        text={prompt.text}
        clostTime={prompt.clostTime}
        onClose={prompts.dismiss}
      />
    )
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: colors.background } });
