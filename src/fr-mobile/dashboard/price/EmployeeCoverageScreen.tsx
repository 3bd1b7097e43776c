import { ScreenContainer } from '@/shared/common-mobile/screens/ScreenContainer'
import { useT, type FrScreen } from '../../typed'
import { CompanyCoverageDescription } from './CompanyCoverageDescription'
import { SubscribeOptionModalFinish } from './SubscribeOptionModalFinish'

export default function EmployeeCoverageScreen({ navigation, route }: FrScreen<'EmployeeCoverage'>) {
  const t = useT()
  const { showSuccessModal = false, startDate } = route.params ?? {}
  return (
    <ScreenContainer title={t('app:employeeCoverageScreen.title')}>
      <CompanyCoverageDescription />
      {startDate && (
        <SubscribeOptionModalFinish
          visible={showSuccessModal}
          startDate={startDate}
          onClose={() => navigation.setParams({ showSuccessModal: false })}
        />
      )}
    </ScreenContainer>
  )
}
