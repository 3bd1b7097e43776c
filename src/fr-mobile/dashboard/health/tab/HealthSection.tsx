import type { ReactNode } from 'react'
import { BaseText, Box, HStack, TextButton } from '@/design-system'
import { useT } from '../../../typed'

interface Props {
  title: string
  onSeeAll?: () => void
  children: ReactNode
}

export function HealthSection({ title, onSeeAll, children }: Props) {
  const t = useT()
  return (
    <Box>
      <HStack
        sx={{
          flexWrap: 'wrap',
          alignItems: 'center',
          justifyContent: 'space-between',
          columnGap: '$px8',
          minHeight: 44,
          alignContent: 'center',
        }}
      >
        <BaseText role="heading" aria-level={2} size="size18" weight="medium" sx={{ flexShrink: 1 }}>
          {title}
        </BaseText>
        {onSeeAll && (
          <TextButton
            color="action700"
            aria-label={`${t('app:healthTab.seeAll')}, ${title}`}
            sx={{ minHeight: 44, justifyContent: 'center' }}
            onPress={onSeeAll}
          >
            {t('app:healthTab.seeAll')}
          </TextButton>
        )}
      </HStack>
      {children}
    </Box>
  )
}
