import type { ReactNode } from 'react'
import { Box, Screen, VStack } from '@/design-system'

interface StepPageProps {
  title: string
  /** Always in the bar, in place of the title. */
  navTitle?: string
  subtitle?: string
  emoji?: string
  /** The back button, unless given. */
  leftItem?: ReactNode
  rightItem?: ReactNode
  /** Above the bar. */
  banner?: ReactNode
  /** Above the title. */
  header?: ReactNode
  footer?: ReactNode
  children?: ReactNode
}

export function StepPage(props: StepPageProps) {
  const {
    title,
    navTitle,
    subtitle,
    emoji,
    leftItem = <Screen.BackButton />,
    rightItem,
    banner,
    header,
    footer,
    children,
  } = props
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        title={navTitle ?? title}
        alwaysShowTitle={Boolean(navTitle)}
        leftItem={leftItem}
        rightItem={rightItem}
        banner={banner}
      />
      <Screen.KeyboardAwareScrollView>
        {header ? <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px16' }}>{header}</Box> : null}
        <Screen.Title title={title} subtitle={subtitle} emojis={emoji ? [emoji] : undefined} />
        <VStack gap="$px8" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
        </VStack>
      </Screen.KeyboardAwareScrollView>
      {footer ? (
        <Screen.FixedActionArea>
          <VStack gap="$px12">{footer}</VStack>
        </Screen.FixedActionArea>
      ) : null}
    </Screen.Container>
  )
}
