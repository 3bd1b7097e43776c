import type { ReactNode } from 'react'
import { MotionView } from '../motion/MotionView'
import { PressArea } from '../press/PressArea'
import { useThemeConfig } from '../theme/OndrelProvider'
import { animations } from '../tokens/animations'
import { BaseText } from '../typography/BaseText'
import { useScreenContext, useScreenMeasure } from './ScreenContext'

export interface NavTitleProps {
  title?: string
  /** Replaces the title. */
  renderTitle?: () => ReactNode
  subtitle?: string
  /** The first screen of a tab: a large title on the left, always shown. */
  isRoot?: boolean
}

export function NavTitle({
  title,
  renderTitle,
  subtitle,
  isRoot,
  isShown,
}: NavTitleProps & { isShown: boolean }) {
  const { onTitlePress } = useScreenContext()
  const { rootTitleColor, titleColor } = useThemeConfig().components.Nav
  // Where the content has no title, the bar's is the screen's heading, whether it shows yet or not.
  const isHeading = useScreenMeasure(({ titles }) => titles === 0) && Boolean(title) && !renderTitle
  const line = {
    numberOfLines: 1,
    weight: 'medium',
    maxFontSizeMultiplier: 1.5,
    align: isRoot ? 'left' : 'center',
  } as const

  return (
    <MotionView
      aria-hidden={!isShown && !isHeading}
      style={{
        flexGrow: 1,
        flexShrink: 1,
        opacity: isShown ? 1 : 0,
        pointerEvents: isShown ? 'auto' : 'none',
        transitionProperty: 'opacity',
        ...animations.$easeOut200,
      }}
    >
      {/* No button: keyboards and screen readers have their own ways back to the top. */}
      <PressArea
        role={null}
        tabIndex={-1}
        onPress={onTitlePress}
        sx={{ alignItems: isRoot ? 'flex-start' : 'center' }}
      >
        {renderTitle?.() ?? (
          <BaseText
            {...line}
            {...(isHeading && { role: 'heading', 'aria-level': 1 })}
            size={isRoot ? 'size24' : 'size16'}
            color={isRoot ? rootTitleColor : titleColor}
          >
            {title}
          </BaseText>
        )}
        {subtitle ? (
          <BaseText {...line} size="size12" color="grey600">
            {subtitle}
          </BaseText>
        ) : null}
      </PressArea>
    </MotionView>
  )
}
