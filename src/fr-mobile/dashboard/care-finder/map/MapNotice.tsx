import { View } from 'react-native'
import { BaseText, Button, Loader } from '@/design-system'
import { useT } from '../../../typed'
import { cardStyles } from './HealthProfessionalSearchResultCard'
import type { useCareMap } from './useCareMap'

type Props = Pick<ReturnType<typeof useCareMap>, 'status' | 'results' | 'retry' | 'widen'>

/** Says why there are no results, or no new ones. */
export function MapNotice({ status, results, retry, widen }: Props) {
  const t = useT()
  const hasFailed = status === 'failed'
  if (!hasFailed && results.length) return null
  return (
    <View style={[cardStyles.card, { minHeight: 72, marginHorizontal: 28, marginVertical: 4 }]}>
      {status === 'searching' ? (
        <Loader color="action" sx={{ flex: 1 }} />
      ) : (
        <>
          <BaseText weight="medium" sx={{ flex: 1 }}>
            {t(hasFailed ? 'app:kivoMap.failed' : 'app:kivoMap.empty.title')}
          </BaseText>
          <Button size="sm" variant="secondary" onPress={hasFailed ? retry : widen}>
            {t(hasFailed ? 'app:cta.retry' : 'app:kivoMap.empty.widen')}
          </Button>
        </>
      )}
    </View>
  )
}
