import { Children, type ReactNode } from 'react'
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native'
import { Box } from '../box/Box'
import type { Interaction } from '../box/sx'
import { Icon, type IconProps } from '../icon/Icon'
import { Loader } from '../loader/Loader'
import type { MotionStyle } from '../motion/motionStyle'
import { MotionView } from '../motion/MotionView'
import { PressArea, type PressAreaProps } from '../press/PressArea'
import type { ButtonLook, ButtonMeasures } from '../theme/buttonTheme'
import { resolveColor } from '../tokens/resolveColor'
import { shadows } from '../tokens/shadows'
import { baseNumber, sizes } from '../tokens/sizes'
import { BaseText } from '../typography/BaseText'
import { isTextCompatibleReactNode } from '../typography/TextNext'
import { RenderedAs, type RenderAs } from './RenderedAs'

export interface CommonButtonProps extends Omit<PressAreaProps, 'style' | 'children'> {
  icon?: IconProps['visual']
  hasDropdownArrow?: boolean
  /** Busy: the button keeps its width, its name and the keyboard's focus, and ignores presses. */
  progress?: boolean
  /** Like `progress`, with a check mark in place of the spinner. */
  success?: boolean
  /** Looks pressed, as while its dropdown is open. */
  isActive?: boolean
  /** For previews. */
  _forcePseudoState?: 'hovered' | 'pressed'
  renderAs?: RenderAs
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

interface ButtonBaseProps extends CommonButtonProps {
  look: ButtonLook
  measures: ButtonMeasures
  /** In place of `icon`. */
  visual?: ReactNode
  numberOfLines?: number
}

type State = 'idle' | 'hovered' | 'pressed' | 'disabled'

function colorsOf(look: ButtonLook, state: State) {
  const { backgroundColor, foregroundColor } = look
  const [background = backgroundColor, foreground = foregroundColor] = {
    idle: [],
    hovered: [look.hoverBackgroundColor, look.hoverForegroundColor],
    pressed: [look.pressedBackgroundColor, look.pressedForegroundColor],
    disabled: [look.disabledBackgroundColor, look.disabledForegroundColor],
  }[state]
  const border = (state === 'pressed' && look.pressedBorderColor) || look.borderColor || 'transparent'
  return { background, foreground, border }
}

const pulsing: MotionStyle = {
  animationName: { from: { opacity: 0.5 }, to: { opacity: 1 } },
  animationDuration: 500,
  animationTimingFunction: 'ease-out',
  animationDirection: 'alternate',
  animationIterationCount: 'infinite',
}

/** The drawing and the behaviour of every push button. Its look and measures come from the caller. */
export function ButtonBase(props: ButtonBaseProps) {
  const { look, measures, icon, visual, hasDropdownArrow, progress, success, isActive, ...others } = props
  const { _forcePseudoState, renderAs, numberOfLines, onPress, sx, style, children, ...rest } = others
  const { shape, text, iconSize, dropdownArrowSize } = measures
  const isBusy = Boolean(progress || success)
  const isSmall = shape.height < 40

  function stateOf({ pressed, hovered }: Interaction): State {
    if (rest.disabled) return 'disabled'
    if (isBusy) return 'idle'
    if (isActive || pressed) return 'pressed'
    return _forcePseudoState ?? (hovered ? 'hovered' : 'idle')
  }

  function frame(interaction: Interaction) {
    const { background, border } = colorsOf(look, stateOf(interaction))
    const shadow = look.shadowPreset ?? (look.hasShadow && 'sm')
    return [
      styles.button,
      sizes.borderRadius[shape.borderRadius],
      shadow && shadows[shadow],
      {
        // Not a fixed height: large letters make the button grow.
        minHeight: shape.height,
        paddingVertical: isSmall ? 3 : 7,
        paddingHorizontal: shape.paddingHorizontalUnits * baseNumber,
        backgroundColor: resolveColor(background),
        borderColor: resolveColor(border),
      },
      style,
    ]
  }

  function content(interaction: Interaction) {
    const { foreground } = colorsOf(look, stateOf(interaction))
    return (
      <>
        {isBusy && (
          <Box aria-hidden style={styles.overlay}>
            {success ? (
              <MotionView testID="button-success" style={pulsing}>
                <Icon
                  visual="RoundedCheck"
                  size={Math.min(iconSize, 24)}
                  color={look.successColor ?? foreground}
                />
              </MotionView>
            ) : (
              <Loader testID="button-progress" size={isSmall ? 'xs' : 'sm'} color={look.loaderColor} />
            )}
          </Box>
        )}
        <Box style={[styles.content, isSmall && styles.tight, isBusy && styles.unseen]}>
          {visual || <Icon visual={icon} size={iconSize} color={foreground} />}
          {Children.toArray(children).length > 0 && (
            <BaseText
              {...text}
              color={foreground}
              align="center"
              numberOfLines={numberOfLines}
              style={styles.label}
            >
              {children}
            </BaseText>
          )}
          {hasDropdownArrow && <Icon visual="ArrowDropdown" size={dropdownArrowSize} color={foreground} />}
        </Box>
      </>
    )
  }

  // Android's screen reader skips a text that can't be seen.
  const busyName = isBusy && isTextCompatibleReactNode(children) && Children.toArray(children).join('')
  const { accessibilityLabel, ...pressProps } = rest
  const area = {
    ...pressProps,
    'aria-label': rest['aria-label'] ?? accessibilityLabel ?? (busyName || undefined),
    'aria-busy': rest['aria-busy'] ?? Boolean(progress && !success),
    // One in progress says that it is busy, and keeps the focus. One that has succeeded has nothing more to do.
    disabled: rest.disabled || success,
    onPress: isBusy ? undefined : onPress,
    sx: { ...sx, cursor: isBusy || rest.disabled ? 'not-allowed' : 'pointer' },
    style: frame,
    children: content,
  } satisfies PressAreaProps

  if (renderAs) return <RenderedAs {...area} renderAs={renderAs} disabled={rest.disabled || isBusy} />
  return <PressArea {...area} sx={{ ...area.sx, animation: '$easeOut200' }} />
}

const centred = { alignItems: 'center', justifyContent: 'center' } as const

const styles = StyleSheet.create({
  button: { ...centred, flexDirection: 'row', maxWidth: '100%', borderWidth: 1 },
  content: { ...centred, flexDirection: 'row', flexShrink: 1, gap: 2 * baseNumber },
  tight: { gap: baseNumber },
  unseen: { opacity: 0 },
  label: { flexShrink: 1 },
  overlay: { ...centred, position: 'absolute', inset: 0 },
})
