// The table in which sales pages compare what offers cover.

interface CoverageTable<Row> {
  rows: { guaranteeRows: Row[] }[]
}

export const findGuaranteeRow = <Row extends { shortCode: string }>(
  coverageTable: CoverageTable<Row> | null | undefined,
  shortCode: string,
) =>
  coverageTable?.rows.flatMap(({ guaranteeRows }) => guaranteeRows).find((row) => row.shortCode === shortCode)
