import type { ReactNode } from 'react'
import { Button, Screen, Text, VStack } from '@/design-system'
import { useT } from './typed'

interface Props {
  emoji: string
  title: string
  description?: string
  navTitle?: string
  navRightItem?: ReactNode
  /** Why the server refused the last answer. */
  apiError?: ReactNode
  /** "Next", unless given. */
  cta?: string
  disabled?: boolean
  progress?: boolean
  onSubmit(): void
  /** Under the button. */
  footer?: ReactNode
  children?: ReactNode
}

/** One question to a screen. The button scrolls with the fields, so the keyboard never keeps it out of reach. */
export function StepForm(props: Props) {
  const { emoji, title, description, navTitle, navRightItem, apiError, cta, footer, children } = props
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav
        leftItem={<Screen.BackButton />}
        rightItem={navRightItem}
        title={navTitle}
        alwaysShowTitle={Boolean(navTitle)}
      />
      <Screen.KeyboardAwareScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Screen.Title emojis={[emoji]} title={title} subtitle={description} />
        <VStack gap="$px16" sx={{ flexGrow: 1, paddingHorizontal: '$px16', paddingBottom: '$px24' }}>
          {children}
          {apiError ? (
            <Text role="alert" weight="bold" color="warning700HighContrast">
              {apiError}
            </Text>
          ) : null}
        </VStack>
        <VStack gap="$px12" sx={{ paddingHorizontal: '$px16', paddingBottom: '$px8' }}>
          <Button size="lg" disabled={props.disabled} progress={props.progress} onPress={props.onSubmit}>
            {cta ?? t('onboardingFeature:cta.next')}
          </Button>
          {footer}
        </VStack>
      </Screen.KeyboardAwareScrollView>
    </Screen.Container>
  )
}
