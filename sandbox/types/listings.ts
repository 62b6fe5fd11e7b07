/**
 * Shapes for browsing by cuisine, banner or section; the last two carry filters whose values are
 * unknown and need narrowing, and only a banner may lack them.
 */
export interface Cuisine {
  id: number;
  name: string;
  image: string;
}

export interface Banner {
  id: number;
  title: string | null;
  description: string | null;
  image_url: string;
  is_clickable: boolean;
  filters?: Record<string, unknown>;
}

export interface ExploreSection {
  id: number;
  title: string;
  category_type: string;
  card_title: string;
  card_icon: string;
  page_title: string;
  page_subtitle: string;
  page_icon: string;
  page_bg_color: string;
  filters: Record<string, unknown>;
}
