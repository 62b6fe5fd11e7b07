import type { City } from './city';

/** Cities that people look for and that are not served yet. */
export const otherCities: readonly City[] = [
  {
    name: 'New Delhi',
    state: 'Delhi',
    localities: [
      ['Connaught Place', '110001', 28.6315, 77.2167, 'Janpath; Barakhamba Road; Rajiv Chowk'],
      ['Hauz Khas', '110016', 28.5494, 77.2001, 'Hauz Khas Village; Aurobindo Marg; SDA Market'],
      ['Karol Bagh', '110005', 28.6514, 77.1907, 'Ajmal Khan Road; Pusa Road'],
      ['Saket', '110017', 28.5245, 77.2066, 'Press Enclave Marg; Mehrauli Badarpur Road'],
      ['Dwarka', '110075', 28.5921, 77.046, 'Sector 12; Sector 6 Market'],
      ['Lajpat Nagar', '110024', 28.5677, 77.2433, 'Central Market; Ring Road'],
      ['Chandni Chowk', '110006', 28.6506, 77.2303, 'Khari Baoli; Paranthe Wali Gali'],
      ['Vasant Kunj', '110070', 28.5293, 77.1538, 'Nelson Mandela Marg; Sector B'],
    ],
  },
  {
    name: 'Hyderabad',
    state: 'Telangana',
    localities: [
      ['Banjara Hills', '500034', 17.4156, 78.4347, 'Road No. 1; Road No. 12'],
      ['Jubilee Hills', '500033', 17.4326, 78.4071, 'Road No. 36; Film Nagar'],
      ['Gachibowli', '500032', 17.4401, 78.3489, 'DLF Road; Financial District'],
      ['Madhapur', '500081', 17.4483, 78.3915, 'Hitec City Road; Ayyappa Society'],
      ['Secunderabad', '500003', 17.4399, 78.4983, 'SP Road; Paradise Circle; MG Road'],
      ['Charminar', '500002', 17.3616, 78.4747, 'Laad Bazaar; Shah Ali Banda Road'],
    ],
  },
  {
    name: 'Pune',
    state: 'Maharashtra',
    localities: [
      ['Koregaon Park', '411001', 18.5362, 73.8939, 'North Main Road; Lane 7'],
      ['Kothrud', '411038', 18.5074, 73.8077, 'Paud Road; Karve Road'],
      ['Viman Nagar', '411014', 18.5679, 73.9143, 'Datta Mandir Chowk; Nagar Road'],
      ['Shivajinagar', '411005', 18.5308, 73.8475, 'FC Road; JM Road'],
      ['Baner', '411045', 18.559, 73.7868, 'Baner Road; Balewadi High Street'],
      ['Hinjawadi', '411057', 18.5913, 73.7389, 'Phase 1; Wakad Road'],
    ],
  },
  {
    name: 'Chennai',
    state: 'Tamil Nadu',
    localities: [
      ['T. Nagar', '600017', 13.0418, 80.2341, 'Pondy Bazaar; Usman Road'],
      ['Mylapore', '600004', 13.0368, 80.2676, 'Luz Corner; Kutchery Road'],
      ['Adyar', '600020', 13.0012, 80.2565, 'LB Road; Besant Avenue'],
      ['Anna Nagar', '600040', 13.085, 80.2101, '2nd Avenue; Shanthi Colony'],
      ['Velachery', '600042', 12.9815, 80.218, '100 Feet Bypass Road; Vijaya Nagar'],
      ['Nungambakkam', '600034', 13.0569, 80.2425, 'Khader Nawaz Khan Road; Sterling Road'],
    ],
  },
];
