import { useEffect, useState } from 'react'
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native'
import {
  ButtonNext,
  resolveColor,
  Screen,
  withAlpha,
  type ButtonNextProps,
  type Color,
} from '@/design-system'

interface Props extends Omit<ButtonNextProps, 'size' | 'variant'> {
  /** What scrolls behind the button fades into it. */
  fadingColor?: Color
}

/** The second tap of a double tap on the last question must not answer this one. */
const SHIELD_MS = 250

/** Stays at the foot of the page. The scrolling content ends in a `HealthSurveyBottomButtonSpacer`. */
export function HealthSurveyBottomButton({ fadingColor = 'white', ...button }: Props) {
  const [isShielded, setIsShielded] = useState(true)
  useEffect(() => {
    const timer = setTimeout(() => setIsShielded(false), SHIELD_MS)
    return () => clearTimeout(timer)
  }, [])

  const color = String(resolveColor(fadingColor))
  const fade = { [imageProperty]: `linear-gradient(${withAlpha(color, 0)}, ${color})` } as ViewStyle
  return (
    <View style={[styles.foot, isShielded && styles.shielded]}>
      <View style={[styles.fade, fade]} />
      <Screen.FixedActionArea noShadow backgroundColor="transparent">
        <ButtonNext size="lg" {...button} />
      </Screen.FixedActionArea>
    </View>
  )
}

export const HealthSurveyBottomButtonSpacer = () => <View style={styles.spacer} />

const imageProperty = Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage'

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  shielded: { pointerEvents: 'none' },
  fade: { position: 'absolute', top: -20, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  spacer: { height: 96 },
})
