import { Image, StyleSheet, View } from 'react-native'
import { canThumbnail, colors } from '@/design-system'
import { useDisplayUri } from '@/shared/common-mobile/pictures/useDisplayUri'

export const PILE_WIDTH = 60
const LINES = [18, 38, 30, 36, 24]

function Photo({ fileUri }: { fileUri: string }) {
  const { uri } = useDisplayUri(fileUri)
  return uri ? <Image source={{ uri }} resizeMethod="resize" style={StyleSheet.absoluteFill} /> : null
}

/** The first page, with a second sheet behind it when there are more. A PDF is drawn as lines of text. */
export function PagePile({ pages: [first, second] }: { pages: readonly { fileUri: string }[] }) {
  return (
    <View aria-hidden style={styles.pile}>
      {second && <View style={[styles.sheet, styles.behind]} />}
      <View style={[styles.sheet, styles.front]}>
        {first && canThumbnail(first.fileUri) ? (
          <Photo fileUri={first.fileUri} />
        ) : (
          LINES.map((width) => <View key={width} style={[styles.line, { width }]} />)
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  pile: { width: PILE_WIDTH, height: 76, alignItems: 'center', justifyContent: 'center' },
  sheet: {
    width: 54,
    height: 72,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: colors.grey200,
    backgroundColor: colors.white,
    boxShadow: '0 1px 3px #46475433',
  },
  behind: { position: 'absolute', transform: [{ rotate: '7deg' }] },
  front: { overflow: 'hidden', padding: 7, gap: 6, transform: [{ rotate: '-3deg' }] },
  line: { height: 2, backgroundColor: colors.grey200 },
})
