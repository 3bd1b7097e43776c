import { useReducer } from 'react'
import { useGetHealthyTipsQuery, useSearchDoctorConfig } from '@/api-sdk/es/medicalNetwork'
import { Text, VStack } from '@/design-system'
import { useInterval } from '@/foundation/hooks'
import { useLanguage } from '@/foundation/texts'
import { LoadingRows } from '@/shared/common-mobile/screens/LoadingList'
import { useT } from '../../../typed'

/** Clinics can take their time to tell their slots, so there is a tip to read meanwhile. */
export function SearchLoading() {
  const t = useT()
  const { healthyTipsDurationSeconds, healthyTipsMaxLength } = useSearchDoctorConfig().data
  const { data = [] } = useGetHealthyTipsQuery({ lang: useLanguage() })
  const tips = data.filter(({ text }) => text.length <= healthyTipsMaxLength)
  const [turn, nextTurn] = useReducer((count: number) => count + 1, 0)
  useInterval(nextTurn, healthyTipsDurationSeconds * 1000)
  return (
    <VStack gap="$px16" sx={{ padding: '$px16' }}>
      <LoadingRows rows={4} picture={40} />
      <Text weight="medium" textAlign="center">
        {t('app:doctorsList.searching')}
      </Text>
      <Text color="grey700" textAlign="center" sx={{ minHeight: 96 }}>
        {tips[turn % tips.length]?.text}
      </Text>
    </VStack>
  )
}
