/*
 * Draws one pressable row of a menu, with an optional icon, a label and an optional meta. Both
 * exported components pass their props to one shared Row and add the text size, the colors and,
 * for a sub-row, a background. Row works out its look from selected, disabled and the hover state
 * that its content function receives. It then draws one and the same set of props, either through
 * PressArea or through the element that renderAs gives.
 */
import { cloneElement, type ReactElement, type ReactNode } from 'react'
import type { Interaction, Sx } from '../../box/sx'
import { RenderedAs, type RenderAs } from '../../buttons/RenderedAs'
import type { IconProps } from '../../icon/Icon'
import { PressArea, type PressAreaProps } from '../../press/PressArea'
import type { Color } from '../../tokens/resolveColor'
import { BaseText, type BaseTextProps } from '../../typography/BaseText'

export interface NavigationRowProps extends Pick<
  PressAreaProps,
  'tabIndex' | 'aria-current' | 'aria-expanded'
> {
  label: string
  /** After the label. */
  meta?: ReactNode
  selected?: boolean
  disabled?: boolean
  onPress?: () => void
  /** Draws the row through another element, such as a router's link. */
  renderAs?: RenderAs
}

interface LookProps extends NavigationRowProps {
  icon?: ReactElement<IconProps>
  size: BaseTextProps['size']
  /** Of the label: selected, under the pointer, else. */
  colors: readonly [Color, Color, Color]
  sx?: Sx
}

function Row({
  label,
  icon,
  meta,
  selected = false,
  disabled = false,
  onPress,
  renderAs,
  size,
  colors: [selectedColor, hoveredColor, color],
  sx,
  ...area
}: LookProps) {
  const content = ({ hovered }: Interaction) => {
    // Selection counts first: a selected row stays lit even when it is disabled, while the pointer
    // lights only a row that is enabled.
    const isLit = selected || (hovered && !disabled)
    return (
      <>
        {icon &&
          cloneElement(icon, { size: 'size16', variant: isLit ? 'action500' : 'grey600', ...icon.props })}
        <BaseText
          size={size}
          weight={selected ? 'medium' : 'regular'}
          color={selected ? selectedColor : isLit ? hoveredColor : color}
          sx={{ flexShrink: 1 }}
        >
          {label}
        </BaseText>
        {typeof meta === 'string' ? (
          <BaseText size={size} color="$grey700">
            {meta}
          </BaseText>
        ) : (
          meta
        )}
      </>
    )
  }
  // The order of the spreads matters. Since disabled and tabIndex follow area, a disabled row
  // leaves the tab order whatever tabIndex was passed, and since sx comes last, it holds over the
  // defaults above it.
  const props = {
    ...area,
    disabled,
    tabIndex: disabled ? -1 : area.tabIndex,
    // Drops the press event, so that onPress is called with no argument, as its type says.
    onPress: () => onPress?.(),
    sx: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: '$px8',
      paddingHorizontal: '$px12',
      paddingVertical: '$px8',
      borderRadius: 8,
      // The section around a sub-row cuts off what reaches out of it.
      outlineOffset: -2,
      animation: '$easeOut200',
      ...(disabled && { opacity: 0.4, pointerEvents: 'none' }),
      ...sx,
    },
    children: content,
  } satisfies PressAreaProps
  return renderAs ? (
    <RenderedAs {...props} renderAs={renderAs} style={() => undefined} />
  ) : (
    <PressArea {...props} />
  )
}

export interface NavigationItemProps extends NavigationRowProps {
  /** Its own size and variant hold over the row's. */
  icon?: ReactElement<IconProps>
}

export const NavigationItem = (props: NavigationItemProps) => (
  <Row {...props} size="$text300" colors={['$grey900', '$indigo500', '$grey800']} />
)

/**
 * Hover and selection share one label color here, so the background and the medium weight are what
 * tell a selected sub-row from a hovered one.
 */
export const NavigationSubItem = (props: NavigationRowProps) => (
  <Row
    {...props}
    size="$text200"
    colors={['$indigo500', '$indigo500', '$grey800']}
    sx={{ backgroundColor: props.selected ? '$indigo50' : undefined }}
  />
)
