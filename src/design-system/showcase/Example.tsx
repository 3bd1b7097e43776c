import type { ReactNode } from 'react'
import { VStack } from '../box/stacks'
import type { Sx } from '../box/sx'
import { OndrelProvider } from '../theme/OndrelProvider'
import { darkThemeConfig } from '../theme/themes'
import { BaseText } from '../typography/BaseText'

interface ExampleProps {
  title: string
  /** Side by side, wrapping, in place of one below the other. */
  row?: boolean
  /** On a dark ground, in the dark theme. */
  dark?: boolean
  children: ReactNode
}

const inRow: Sx = { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' }
const onDark: Sx = { backgroundColor: 'action900', padding: '$px16', borderRadius: '$px16' }

export function Example({ title, row, dark, children }: ExampleProps) {
  return (
    <VStack gap="$px12">
      <BaseText role="heading" aria-level={2} size="size14" weight="medium" color="grey700">
        {title}
      </BaseText>
      <VStack gap="$px12" sx={{ ...(row && inRow), ...(dark && onDark) }}>
        {dark ? <OndrelProvider themeOverride={darkThemeConfig}>{children}</OndrelProvider> : children}
      </VStack>
    </VStack>
  )
}
