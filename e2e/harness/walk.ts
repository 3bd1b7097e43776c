import type { Page } from '@playwright/test'
import { shown } from './find'

/** The large number on the steps screen. On Mondays the week below it has the same. */
export const stepsToday = (page: Page, steps: string) => shown(page, steps).first()
