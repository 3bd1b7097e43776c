/*
 * Answers three downloads with PDFs that are made on request. Each route first settles which
 * member and which product are meant, then hands a title, facts and rows to one function that adds
 * the issuer and the footer. Members come from the family state that the profile routes change, so
 * a new name or dependent shows in the next certificate.
 */
import type { Context } from 'hono'
import { printable, toPdf, type Paper } from '../common/paper'
import { fileAnswer } from '../common/uploads'
import { found } from '../http'
import type { Area } from '../world'
import { esFamilies } from './families'
import type { Insured } from './samplePeople'

/**
 * A type without an entry here counts as no product, so 'reimbursements' or 'food' gets no paper.
 */
const PRODUCTS: Record<string, { name: string; covers: Paper['rows'] } | undefined> = {
  kivo_tirvela: {
    name: 'Kivo Tirvela',
    covers: [
      ['Especialistas del cuadro médico', '100 %'],
      ['Urgencias y hospitalización', '100 %'],
      ['Psicología', '60 € por sesión'],
      ['Asistencia en viaje', 'Incluida'],
    ],
  },
  kivo_dravo: {
    name: 'Kivo Dravo',
    covers: [
      ['Psicología, nutrición y fisioterapia', '80 %, hasta 300 € al año'],
      ['Gafas y lentillas', '50 %, hasta 100 € al año'],
      ['Limpieza dental', '100 %, hasta 60 € al año'],
      ['Teleconsulta y asistencia en viaje', 'Incluidas'],
    ],
  },
}

export const MADE_UP = 'Documento ficticio, sin validez'

const nameOf = ({ user }: Insured) => printable(`${user.firstName} ${user.lastName}`)

/**
 * Issuer and footer come after the spread, so each paper carries the same ones whatever the caller
 * passes.
 */
const serve = async (paper: Omit<Paper, 'issuer'>) =>
  fileAnswer(
    await toPdf({ ...paper, issuer: ['Kivo', 'Calle del Ejemplo 1', '28001 Madrid'], footer: MADE_UP }),
    'application/pdf',
  )

/** The three papers of a member who has a health product. */
export const esPapers: Area = (world) => {
  const families = world.state(esFamilies)

  /** The path's enrolment, or the member's first product when it names none. */
  function productOf(c: Context) {
    const member = families.self(c)
    const asked = c.req.param('enrollmentId')
    // The path gives text and an enrolment has a number, hence String. For user 6101, 6401 is
    // found, but 6402 is refused although it is the member's own, because its type is
    // 'reimbursements'.
    const { id, type } = found(
      member.enrollments.find((one) => PRODUCTS[one.type] && (!asked || String(one.id) === asked)),
    )
    // The search above has already checked this entry; found only rules out undefined for the type
    // checker.
    const { name, covers } = found(PRODUCTS[type])
    return { member, covers, facts: [`Producto: ${name}`, `Póliza n.º ${id}`] }
  }

  world.api
    .get('/users/:userId/download_insurance_certificate/:enrollmentId', (c) => {
      const { member, facts } = productOf(c)
      // Turns the date round for Spanish readers: '2025-03-01' becomes '01/03/2025'.
      const start = member.contract.coverageStartDate?.split('-').reverse().join('/')
      return serve({
        kind: 'insurance_certificate',
        title: 'Certificado de seguro',
        facts: [...facts, `Inicio de la cobertura: ${start}`, 'Personas aseguradas:'],
        rows: families.household(member).map((one) => [nameOf(one), one.entry.zirMagneticCardNumber ?? '']),
      })
    })
    .get('/users/:userId/download_ipid_document/:enrollmentId', (c) => {
      const { facts, covers } = productOf(c)
      return serve({ kind: 'ipid', title: 'Información sobre el producto', facts, rows: covers })
    })
    .get('/users/:userId/download_general_conditions_document', (c) =>
      serve({
        kind: 'general_conditions',
        title: 'Condiciones generales',
        facts: productOf(c).facts,
        rows: [
          ['1. El seguro cubre la atención recibida desde su fecha de inicio.'],
          ['2. Puedes añadir a tu pareja y a tus hijos menores de 25 años.'],
          ['3. Para un reembolso hace falta la factura y, en su caso, la receta.'],
        ],
      }),
    )
}
