import type { ComponentProps, ReactNode } from 'react'
import { Box, ListItemPlaceholder, Screen } from '@/design-system'

interface Props extends Pick<ComponentProps<typeof Screen.Title>, 'subtitle' | 'emojis'> {
  title: string
  banner?: ReactNode
  /** Between the title and the content, from edge to edge. */
  tabs?: ReactNode
  children: ReactNode
}

export function CoveragePage({ title, banner, tabs, children, ...heading }: Props) {
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} leftItem={<Screen.BackButton />} banner={banner} />
      <Screen.ScrollView>
        <Screen.Title title={title} {...heading} />
        {tabs}
        <Box sx={{ paddingHorizontal: '$px16', paddingBottom: '$px24' }}>{children}</Box>
      </Screen.ScrollView>
    </Screen.Container>
  )
}

export const CoveragePlaceholder = () => [1, 2, 3].map((row) => <ListItemPlaceholder key={row} />)
