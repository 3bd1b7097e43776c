/*
 * Joins the groups of items into one catalogue, ordered by coverageItemIds and not by the groups.
 */
import type { CoverageItem, CoverageItemContent, InEachLanguage } from './coverageItem'
import { coverageItemIds, type CoverageItemId } from './ids'
import { alternativeItems } from './items/alternative'
import { consultationItems } from './items/consultations'
import { dentalItems } from './items/dental'
import { hospitalItems } from './items/hospital'
import { opticsItems } from './items/optics'
import { otherItems } from './items/other'
import { pharmacyItems } from './items/pharmacy'

type CatalogueItem = CoverageItem<InEachLanguage<CoverageItemContent>>

/**
 * The Record type fails the compile when an id has no item. Should two groups hold the same key,
 * the later spread wins.
 */
const byId: Record<CoverageItemId, Omit<CatalogueItem, 'id'>> = {
  ...hospitalItems,
  ...dentalItems,
  ...opticsItems,
  ...consultationItems,
  ...alternativeItems,
  ...pharmacyItems,
  ...otherItems,
}

export const coverageItems = coverageItemIds.map((id): CatalogueItem => ({ id, ...byId[id] }))
