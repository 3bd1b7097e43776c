import { useEffect } from 'react'
import type { RemainingUsage } from '@/api-sdk/fr/insurance/remainingUsage'
import { Divider, ListItem, Text, VStack } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useOpen, useT } from '../../../typed'

const reported = new Set<string>()

function useCareTypeTitle(title: string) {
  const key = title.toLowerCase().replaceAll(' ', '_')
  const text = useT().fromServer(`app:internalCareTypeDisplays.${key}`)
  useEffect(() => {
    if (text || reported.has(key)) return
    reported.add(key)
    Logger.error('A kind of care has no internalCareTypeDisplays text', { key, title })
  }, [text, key, title])
  return text ?? title
}

export function RemainingUsageListItem({ remainingUsage }: { remainingUsage: RemainingUsage }) {
  const { shortCode, emoji, subtitle, value, coverageValue, subvalue, resetWording, isLimitReached } =
    remainingUsage
  const open = useOpen()
  return (
    <>
      <ListItem
        title={useCareTypeTitle(remainingUsage.title)}
        decorProps={{ type: 'emoji', visual: emoji, size: 'size24' }}
        onPress={open('RemainingUsageGuarantees', { shortCode })}
        subtitleView={
          <VStack gap="$px4">
            {subtitle ? (
              <Text size="size14" color="grey700">
                {subtitle}
              </Text>
            ) : null}
            <Text size="size12" color="grey700">
              <Text weight="bold" color={isLimitReached ? 'negative700' : 'positive700'}>
                {value ?? coverageValue}
              </Text>
              {subvalue ? ` ${subvalue.toLowerCase()}` : null}
              {resetWording ? `\n${resetWording}` : null}
            </Text>
          </VStack>
        }
      />
      <Divider />
    </>
  )
}
