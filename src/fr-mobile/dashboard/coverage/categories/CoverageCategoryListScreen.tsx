import { useState } from 'react'
import { useRawApi } from '@/api-sdk/core'
import { downloadGuaranteesByPlanBundleVersion } from '@/api-sdk/fr/insurance/healthCoverage'
import { Button, Loader, Screen, Text } from '@/design-system'
import { LoadingScreenContainer } from '@/shared/common-mobile/screens/LoadingScreenContainer'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { Logger } from '@/foundation/logger'
import { useT, type FrScreen } from '../../../typed'
import { CoverageError } from '../CoverageNotice'
import { CategoryRows } from './CategoryRows'
import { useCoverageCategoryListV2 } from './useCoverageCategoryListV2'

export default function CoverageCategoryListScreen({
  navigation,
  route,
}: FrScreen<'CoverageCategoryListV2'>) {
  const { bundleVersion, option, companyDisplayName: company } = route.params
  const t = useT()
  const api = useRawApi()
  const { trackEvent } = useTracking()
  const list = useCoverageCategoryListV2({ bundleVersion, option })
  const [isDownloading, setIsDownloading] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const title = company
    ? t('coverageTable:coverageCategoryListScreen.title.withName', { company })
    : t('coverageTable:coverageCategoryListScreen.title.default')

  async function download(planBundleVersion: string) {
    trackEvent({ name: 'button_clicked', properties: { name: 'download_guarantees' } })
    setIsDownloading(true)
    setHasFailed(false)
    try {
      const fileUri = await downloadGuaranteesByPlanBundleVersion({
        planBundleVersion,
        optionNumber: option,
        api,
      })
      navigation.navigate('DocumentPreview', { fileUri, documentType: 'application/pdf', title })
    } catch (error) {
      Logger.warn('Failed to download the coverage table', { error })
      setHasFailed(true)
    }
    setIsDownloading(false)
  }

  if (list.isInitialLoading) return <LoadingScreenContainer />
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav title={title} alwaysShowTitle={list.isError} leftItem={<Screen.BackButton />} />
      {list.isError ? (
        <CoverageError onRetry={list.refetch} />
      ) : !list.healthCoverage || !bundleVersion ? (
        <Loader color="action" sx={{ alignSelf: 'center', marginTop: '$px32' }} />
      ) : (
        <>
          <Screen.ScrollView>
            <Screen.Title title={title} />
            <Screen.Wrapper>
              <CategoryRows categories={list.coverageCategories} onPress={list.openCategoryDetail} />
            </Screen.Wrapper>
          </Screen.ScrollView>
          <Screen.FixedActionArea noShadow>
            <Text
              role="status"
              size="size14"
              color={hasFailed ? 'negative700' : 'grey700'}
              textAlign="center"
              sx={{ width: '100%', marginBottom: '$px8' }}
            >
              {t(`coverageTable:coverageCategoryListScreen.download.${hasFailed ? 'failed' : 'title'}`)}
            </Text>
            <Button
              variant="secondary"
              size="md"
              progress={isDownloading}
              onPress={() => download(bundleVersion)}
            >
              {t('coverageTable:coverageCategoryListScreen.download.cta')}
            </Button>
          </Screen.FixedActionArea>
        </>
      )}
    </Screen.Container>
  )
}
