import { query, search, url, type Api, type Id } from '../../core'
import {
  healthGuaranteeShape,
  healthGuaranteeV2Shape,
  rawGuaranteeShape,
  type HealthGuarantee,
  type HealthGuaranteeV2,
  type RawGuarantee,
} from '../records/guarantee'

export interface HealthCoverage {
  renderedGuarantees?: HealthGuarantee[]
  /** Comes with the first version. */
  rawGuarantees?: RawGuarantee[]
  /** Comes with `version` 2. */
  renderedGuaranteesV2?: HealthGuaranteeV2[]
  /** How well the plan pays in each sector, by the keys of `HEALTH_PROFESSIONAL_SECTORS_BACKEND`. */
  doctorReimbursementLevels?: Partial<Record<string, string>> | null
}

// Without the list that was asked for, an answer would read as a plan that covers nothing.
const firstTableShape = {
  renderedGuarantees: [healthGuaranteeShape],
  'rawGuarantees?': [rawGuaranteeShape],
  'renderedGuaranteesV2?': [healthGuaranteeV2Shape],
} as const
const secondTableShape = {
  'renderedGuarantees?': [healthGuaranteeShape],
  renderedGuaranteesV2: [healthGuaranteeV2Shape],
} as const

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
  shape: asked.version === 2 ? secondTableShape : firstTableShape,
  rule: 'optIn',
}))

interface TableDownload {
  planBundleVersion: string
  date?: string
  optionNumber?: number | null
  api: Api
}

/** The table as a PDF. Gives the address of a local file. */
export const downloadGuaranteesByPlanBundleVersion = ({
  planBundleVersion,
  date,
  optionNumber,
  api,
}: TableDownload) =>
  api.fileDownload(url`/health_coverages/by_short_name/v${planBundleVersion.replace(/^v/, '')}/pdf`, {
    bustCache: true,
    queryParams: { date: date || null, option: optionNumber || null },
  })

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
