import { Tag, Text, VStack } from '@/design-system'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useFrNavigation, useT } from '../../../typed'

export function OpticalPartnerLine() {
  const t = useT()
  const navigation = useFrNavigation()
  return (
    <VStack gap="$px8" sx={{ alignItems: 'flex-start', marginTop: '$px8' }}>
      <Tag color="blue" highContrast>
        {t('app:doctorDetailsScreen.tag')}
      </Tag>
      <Text color="grey700">
        {t('app:doctorDetailsScreen.opticalPartner')}
        {' · '}
        <InlineLink onPress={() => navigation.navigate('EyewearOpticalNetwork')}>
          {t('app:doctorDetailsScreen.knowMore')}
        </InlineLink>
      </Text>
    </VStack>
  )
}
