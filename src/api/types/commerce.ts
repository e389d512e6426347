// The responses of the marketplace's own back end. Amounts are in cents.

export interface CommerceCart {
  id: string;
  items: {title: string; thumbnail?: string | null}[];
  total: number;
  subtotal: number;
  tax_total: number;
  shipping_total: number;
  shipping_tax_total: number;
  discount_total: number;
}

export interface CommerceAddress {
  first_name: string;
  last_name: string;
  address_1: string;
  address_2: string;
  city?: string;
  province?: string;
  postal_code?: string;
  country_code: string;
  metadata: {instructions?: string; reference?: string};
}

interface CommerceFulfillment {
  tracking_links?: {tracking_number?: string | null}[] | null;
  metadata?: {fulfilledBy?: string | null} | null;
  estimated_delivery_date?: string | null;
  delivery_code?: string | null;
  delivered_at?: string | null;
}

export interface CommerceOrder {
  created_at: string;
  items?: {title?: string; thumbnail?: string | null}[] | null;
  /** The parts of the order, one for each shop that ships something. */
  children?:
    | {
        id: string;
        status: string;
        fulfillment_status: string;
        store?: {
          name?: string;
          metadata?: {min_delivery_days?: unknown; max_delivery_days?: unknown} | null;
        } | null;
        fulfillments?: CommerceFulfillment[] | null;
      }[]
    | null;
}

export interface CommerceCategory {
  id: string;
  name: string;
  handle: string;
  rank: number;
  parent_category_id?: string | null;
  category_children?: CommerceCategory[] | null;
  metadata?: Record<string, unknown> | null;
}

export interface CommerceCollection {
  id: string;
  title: string;
  metadata?: Record<string, unknown> | null;
}
