import { StyleSheet, View } from 'react-native'
import {
  ButtonNext,
  gradientStyle,
  resolveColor,
  Screen,
  withAlpha,
  type ButtonNextProps,
  type Color,
} from '@/design-system'
import { Shield } from '../../frame/Shield'

interface Props extends Omit<ButtonNextProps, 'size' | 'variant'> {
  /** What scrolls behind the button fades into it. */
  fadingColor?: Color
}

/** Stays at the foot of the page. The scrolling content ends in a `HealthSurveyBottomButtonSpacer`. */
export function HealthSurveyBottomButton({ fadingColor = 'white', ...button }: Props) {
  const color = String(resolveColor(fadingColor))
  const fade = gradientStyle(`linear-gradient(${withAlpha(color, 0)}, ${color})`)
  return (
    <View style={styles.foot}>
      <View style={[styles.fade, fade]} />
      <Shield>
        <Screen.FixedActionArea noShadow backgroundColor="transparent">
          <ButtonNext size="lg" {...button} />
        </Screen.FixedActionArea>
      </Shield>
    </View>
  )
}

export const HealthSurveyBottomButtonSpacer = () => <View style={styles.spacer} />

const styles = StyleSheet.create({
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
  fade: { position: 'absolute', top: -20, left: 0, right: 0, bottom: 0, pointerEvents: 'none' },
  spacer: { height: 96 },
})
