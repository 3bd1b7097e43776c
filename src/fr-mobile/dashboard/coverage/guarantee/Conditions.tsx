import type { HealthGuaranteeV2 } from '@/api-sdk/fr/records/guarantee'
import { Heading, Text, VStack } from '@/design-system'
import { useT } from '../../../typed'
import { TemplatedText } from '../../../policy/markup/TemplatedText'
import { conditionsOf } from './guaranteeRules'

export function Conditions({ healthGuarantee }: { healthGuarantee: HealthGuaranteeV2 }) {
  const t = useT()
  const conditions = conditionsOf(healthGuarantee)
  const closing =
    healthGuarantee.helpText ||
    (!conditions.length && t('coverageTable:healthGuaranteeDetail.views.conditions.none'))
  return (
    <VStack gap="$px24">
      {conditions.map(({ text, titles }) => (
        <VStack key={text} gap="$px4">
          {titles.length > 0 && (
            <Heading variant="xs" marginBottom={0}>
              {titles.join(', ')}
            </Heading>
          )}
          <TemplatedText text={text} size="size16" />
        </VStack>
      ))}
      {closing ? <Text color="grey800">{closing}</Text> : null}
    </VStack>
  )
}
