import type { Feature } from '@/shared/common-mobile/app/feature'

interface Routes {
  ReimbursedMedicinesList: undefined
}

export const medicines: Feature<Routes, keyof typeof import('./texts/fr.json')> = {
  routes: { ReimbursedMedicinesList: () => import('./ReimbursedMedicinesListScreen') },
  texts: { fr: () => import('./texts/fr.json'), en: () => import('./texts/en.json') },
}
