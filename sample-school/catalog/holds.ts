import type { School } from "../school";
import type { Product } from "./data";

/** The API's codes for how a learner got access to a product. */
export const activation = { enrolled: 1, purchased: 2, freePurchase: 3 } as const;

export interface Hold {
  learner: number;
  product: number;
  as: keyof typeof activation;
  /** The end date that the API returns. The access still works for one more day. Null if the access never ends. */
  endsAt: number | null;
  /** The price plan by which the learner pays in instalments. */
  plan?: number;
  nextPaymentAt?: number;
}

type Row = [product: number, days?: number, as?: Hold["as"]];

/** Products of each learner, with the days of access counted from the server's start. */
const held: Record<number, Row[]> = {
  101: [
    [1003, 220],
    [1004, 90],
    [1005],
    [1006, -12],
    [1007, 30],
    [1009, 5, "enrolled"],
    [1017],
    [1018, -1, "freePurchase"],
    [1019, 0, "freePurchase"],
    ...[2001, 2002, 2003, 2006, 2007, 2008, 2009, 2010].map((id): Row => [id]),
    [3001, 120],
    [4001, 300],
    [1701, 56],
    [1101, 25],
    ...[1201, 1301, 1401, 1501].map((id): Row => [id]),
    [602, 60],
    [603, -1],
    [613, 200],
    [614, 200],
  ],
  112: [[1003, 220]],
  113: [[1002], [1003], [1004], [1007, 30]],
  114: [[1005, 5, "enrolled"], [1102]],
};

/** Price plan and days until the next payment, by "learner/product", for products that are paid in instalments. */
const instalments: Record<string, [plan: number, days: number]> = {
  "113/1002": [503, 2],
  "113/1003": [100_302, -1],
  "113/1004": [100_402, 10],
};

const day = 24 * 3_600_000;

export const createHolds = (startedAt: number): Hold[] =>
  Object.entries(held).flatMap(([learner, rows]) =>
    rows.map(([product, days, as = "purchased"]) => {
      const instalment = instalments[`${learner}/${product}`];
      return {
        learner: Number(learner),
        product,
        as,
        endsAt: days === undefined ? null : startedAt + days * day,
        ...(instalment && { plan: instalment[0], nextPaymentAt: startedAt + instalment[1] * day }),
      };
    }),
  );

export const holdOf = ({ holds }: School, learner: number | undefined, product: number) =>
  holds.find((hold) => hold.learner === learner && hold.product === product);

/**
 * Gives a learner access to a product, and adds the learner to the product's communities. The new access replaces any
 * earlier access to the same product.
 */
export function grant(school: School, hold: Hold) {
  school.holds = school.holds.filter(
    ({ learner, product }) => learner !== hold.learner || product !== hold.product,
  );
  school.holds.push(hold);
  for (const { products, members } of school.communities)
    if (products.includes(hold.product)) members[hold.learner] ??= false;
}

export const isRunning = ({ endsAt }: Hold, now: number) => endsAt === null || endsAt + day > now;

export const toAccess = (hold?: Hold) => ({
  is_bought: Boolean(hold && hold.as !== "enrolled"),
  is_enrolled: Boolean(hold),
  activation_type: hold ? activation[hold.as] : null,
  end_date: hold?.endsAt ? new Date(hold.endsAt).toISOString() : null,
});

/** The learner's access to a product, either to the product itself or through one of the given bundles. */
export function accessOf(
  school: School,
  learner: number | undefined,
  product: Product,
  ...bundles: number[]
) {
  const now = Date.now();
  const around = school.catalog.products.filter(
    ({ id, members }) => bundles.includes(id) && members.includes(product.id),
  );
  const outers = around.flatMap(({ id }) => holdOf(school, learner, id) ?? []);
  const outer = outers.find((one) => isRunning(one, now)) ?? outers[0];
  const own = holdOf(school, learner, product.id);
  const hold = own && (isRunning(own, now) || !outer) ? own : outer;
  return toAccess(hold);
}
