import { Pressable, StyleSheet, Text, View } from 'react-native'
import { scaleRegion, shiftRegion, type MapRegion } from './mapRegion'
import { inPageLanguage } from './page.web'

// prettier-ignore
const WORDS = {
  en: { zoomIn: 'Zoom in', zoomOut: 'Zoom out', north: 'Move north', south: 'Move south', west: 'Move west', east: 'Move east' },
  fr: { zoomIn: 'Zoomer', zoomOut: 'Dézoomer', north: 'Aller au nord', south: 'Aller au sud', west: 'Aller à l’ouest', east: 'Aller à l’est' },
  es: { zoomIn: 'Acercar', zoomOut: 'Alejar', north: 'Ir al norte', south: 'Ir al sur', west: 'Ir al oeste', east: 'Ir al este' },
  nl: { zoomIn: 'Inzoomen', zoomOut: 'Uitzoomen', north: 'Naar het noorden', south: 'Naar het zuiden', west: 'Naar het westen', east: 'Naar het oosten' },
}

const moves = [
  ['zoomIn', '+', (region) => scaleRegion(region, 0.5)],
  ['zoomOut', '−', (region) => scaleRegion(region, 2)],
  ['north', '↑', (region) => shiftRegion(region, 0, 0.5)],
  ['south', '↓', (region) => shiftRegion(region, 0, -0.5)],
  ['west', '←', (region) => shiftRegion(region, -0.5, 0)],
  ['east', '→', (region) => shiftRegion(region, 0.5, 0)],
] as const satisfies [string, string, (region: MapRegion) => MapRegion][]

/** What fingers do on a phone's map. */
export function MapControls({ region, onMove }: { region: MapRegion; onMove(region: MapRegion): void }) {
  const words = inPageLanguage(WORDS)
  return (
    <View style={styles.controls}>
      {moves.map(([name, sign, move]) => (
        <Pressable
          key={name}
          role="button"
          aria-label={words[name]}
          onPress={() => onMove(move(region))}
          style={styles.button}
        >
          <Text aria-hidden style={styles.sign}>
            {sign}
          </Text>
        </Pressable>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  controls: { position: 'absolute', top: 8, right: 8, flexDirection: 'row', gap: 4 },
  button: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: 'white',
    boxShadow: '0px 1px 3px 0px #00000033',
  },
  sign: { fontSize: 18, color: '#282830' },
})
