import { query, search, url, type Id } from '../../core'

export type CoverageTablePart =
  'medical' | 'hospital' | 'optic' | 'dentist' | 'assistance' | 'alternative_medicine' | 'other'

export interface RenderedGuarantee {
  shortCode: string
  title: string
  coverageTablePart: CoverageTablePart
  /** Found by the search, but listed in no category. */
  searchOnly: boolean
  orderInCoverageTable: number
}

export interface HealthCoverage {
  renderedGuarantees?: RenderedGuarantee[]
  /** Comes with `version` 2. */
  renderedGuaranteesV2?: RenderedGuarantee[]
}

interface CoverageRequest {
  byHealthPlanBundleVersion: Id | null | undefined
  healthPlanOption?: number | null
  availableOn?: string
  version?: number
  coverageTableSection?: string
}

/** Runs only with `enabled: true`. */
export const useHealthCoverageQuery = query(({ availableOn: date, ...asked }: CoverageRequest) => ({
  key: ['healthCoverage', { ...asked, date }],
  get: search(url<HealthCoverage>`/health_coverages/by_short_name/v${asked.byHealthPlanBundleVersion}`, {
    date,
    version: asked.version || null,
    option: asked.healthPlanOption || null,
    coverage_table_section: asked.coverageTableSection,
  }),
  rule: 'optIn',
}))

export const useHealthCoveragesComparisonQuery = query(
  (bundleVersions?: Id[], competitorRef?: string, productRefs?: string[], displayNames?: string[]) => ({
    key: ['HealthCoveragesComparisonQuery', bundleVersions, competitorRef, productRefs, displayNames],
    get: search('/health_coverages/comparison', {
      plan_bundle_version: bundleVersions,
      competitor_product_ref: competitorRef,
      builder_product_version_ref: productRefs,
      coverage_display_name: displayNames,
    }),
    ready: Boolean(bundleVersions || competitorRef || productRefs),
  }),
)

export const useHealthCoveragesGuaranteesQuery = query((productRefs: string[], shortCodes: string[]) => ({
  key: ['HealthCoveragesGuaranteesQuery', productRefs],
  get: search('/health_coverages/guarantees', {
    builder_product_version_ref: productRefs,
    short_code: shortCodes,
  }),
}))

export const useBuilderComparisonBaseAndOptionsQuery = query((productRef: Id, referenceRef?: string) => ({
  key: ['useBuilderComparisonBaseAndOptionsQuery', productRef, referenceRef],
  get: search(
    url`/health_coverages/builder_comparison_base_and_options?builder_product_version_ref=${productRef}`,
    {
      reference_builder_product_version_ref: referenceRef,
    },
  ),
}))
