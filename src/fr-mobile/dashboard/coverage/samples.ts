import { sampleRoutes } from '@test/routes/samples'
import type { HealthCoverage } from '@/api-sdk/fr/insurance/healthCoverage'
import { listedIn } from './categories/categories'
import { coverage } from './feature'

export const samples = sampleRoutes(coverage, {
  CoverageCategoryListV2: { bundleVersion: '12' },
  CoverageCategoryDetailV2: async (get) => {
    const { renderedGuaranteesV2 } = await get<HealthCoverage>(
      '/health_coverages/by_short_name/v12?version=2',
    )
    return {
      coverageCategory: {
        name: 'dentist',
        title: 'Dentaire',
        subtitle: 'Soins et prothèses',
        icon: 'Tooth',
        iconVariant: 'yellow-to-green',
      },
      coverageCategoryItems: listedIn('dentist', renderedGuaranteesV2),
      alternativeMedicineGuarantees: [],
    }
  },
  TemplatedTextModal: { modal: 'franchiseHelp' },
})
