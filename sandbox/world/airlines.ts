export interface Airline {
  readonly code: string;
  readonly name: string;
  /** Network airlines sell connections over their bases and carry a bag; the others fly point to point. */
  readonly model: 'network' | 'lowCost' | 'leisure';
  /** Airports where its aircraft are at home. */
  readonly bases: readonly string[];
  /** Flies to other continents. */
  readonly longHaul: boolean;
  /** Of its tail: ground and emblem. */
  readonly colours: readonly [string, string];
}

// biome-ignore format: a table reads best with an airline a line
export const airlines: readonly Airline[] = [
  { code: 'FR', name: 'Ryanair', model: 'lowCost', bases: ['STN', 'DUB', 'BGY', 'CIA', 'CRL', 'PMI', 'BCN', 'BLQ', 'OPO', 'NAP', 'KRK'], longHaul: false, colours: ['#073590', '#f1c933'] },
  { code: 'RK', name: 'Ryanair UK', model: 'lowCost', bases: ['STN', 'MAN', 'EDI', 'LTN'], longHaul: false, colours: ['#073590', '#f1c933'] },
  { code: 'ZF', name: 'Zefiro', model: 'lowCost', bases: ['MXP', 'NAP', 'CTA', 'VCE', 'BER'], longHaul: false, colours: ['#ff5a3c', '#ffffff'] },
  { code: 'S9', name: 'Solanda', model: 'lowCost', bases: ['BCN', 'AGP', 'ALC', 'ORY', 'FCO'], longHaul: false, colours: ['#ffc93c', '#3d3d4e'] },
  { code: 'K4', name: 'Skippa', model: 'lowCost', bases: ['LGW', 'LTN', 'BRS', 'MAN', 'GVA', 'AMS', 'LIS'], longHaul: false, colours: ['#ff6f00', '#ffffff'] },
  { code: 'V5', name: 'Vilja', model: 'lowCost', bases: ['BUD', 'WAW', 'OTP', 'SOF', 'TIA', 'VIE'], longHaul: false, colours: ['#c3006b', '#ffd1ec'] },
  { code: 'N3', name: 'Nordpil', model: 'lowCost', bases: ['OSL', 'ARN', 'CPH', 'HEL', 'AGP'], longHaul: false, colours: ['#d8232f', '#ffffff'] },
  { code: 'AB', name: 'Aeralba', model: 'network', bases: ['FCO', 'LIN'], longHaul: true, colours: ['#0b5d44', '#e6f4c8'] },
  { code: 'BW', name: 'Britannic Airways', model: 'network', bases: ['LHR', 'LGW'], longHaul: true, colours: ['#14284b', '#d5263c'] },
  { code: 'GL', name: 'Gallia', model: 'network', bases: ['CDG', 'ORY'], longHaul: true, colours: ['#1c2f6b', '#ffffff'] },
  { code: 'RF', name: 'Rheinflug', model: 'network', bases: ['FRA', 'MUC'], longHaul: true, colours: ['#0a1d3d', '#f6b221'] },
  { code: 'HP', name: 'Hesperia', model: 'network', bases: ['MAD', 'BCN'], longHaul: true, colours: ['#c8102e', '#ffc72c'] },
  { code: 'LV', name: 'Lusavia', model: 'network', bases: ['LIS', 'OPO'], longHaul: true, colours: ['#00875a', '#e8e337'] },
  { code: 'AV', name: 'Alpavia', model: 'network', bases: ['ZRH', 'VIE', 'GVA'], longHaul: true, colours: ['#d52b1e', '#ffffff'] },
  { code: 'OJ', name: 'Oranje Lijn', model: 'network', bases: ['AMS'], longHaul: true, colours: ['#0a7cc1', '#ffffff'] },
  { code: 'BX', name: 'Brabant Air', model: 'network', bases: ['BRU'], longHaul: false, colours: ['#12204d', '#e8464a'] },
  { code: 'NV', name: 'Norrvind', model: 'network', bases: ['CPH', 'ARN', 'OSL'], longHaul: true, colours: ['#16306b', '#a8d8ff'] },
  { code: 'PO', name: 'Polaris Nord', model: 'network', bases: ['HEL', 'KEF'], longHaul: true, colours: ['#0d3b66', '#7ef0d5'] },
  { code: 'VS', name: 'Vistula Air', model: 'network', bases: ['WAW', 'KRK'], longHaul: true, colours: ['#17386e', '#ffffff'] },
  { code: 'EG', name: 'Egeo', model: 'network', bases: ['ATH', 'SKG'], longHaul: false, colours: ['#1c5fa8', '#ffffff'] },
  { code: 'BO', name: 'Bosphor', model: 'network', bases: ['IST'], longHaul: true, colours: ['#b5121b', '#ffffff'] },
  { code: 'GD', name: 'Gulf Dhow', model: 'network', bases: ['DXB'], longHaul: true, colours: ['#8a6d3b', '#ffe9b8'] },
  { code: 'QM', name: 'Qamar Airways', model: 'network', bases: ['DOH'], longHaul: true, colours: ['#5c0632', '#d9c3cc'] },
  { code: 'MZ', name: 'Menzah', model: 'network', bases: ['CMN', 'TUN', 'CAI'], longHaul: false, colours: ['#a3232b', '#2f8f5b'] },
  { code: 'LB', name: 'Liberty Atlantic', model: 'network', bases: ['JFK', 'EWR', 'BOS', 'MIA'], longHaul: true, colours: ['#1f2a5a', '#e03c46'] },
  { code: 'PC', name: 'Pacific Crest', model: 'network', bases: ['LAX', 'SFO', 'ORD'], longHaul: true, colours: ['#126e82', '#f5d491'] },
  { code: 'MP', name: 'Maple Air', model: 'network', bases: ['YYZ', 'YUL'], longHaul: true, colours: ['#1b1b1f', '#e23a2e'] },
  { code: 'CZ', name: 'Caribe Azul', model: 'leisure', bases: ['CUN', 'PUJ', 'HAV'], longHaul: true, colours: ['#0091ad', '#ffe45e'] },
  { code: 'TU', name: 'Tucano', model: 'network', bases: ['GRU', 'GIG', 'EZE', 'LIM'], longHaul: true, colours: ['#2b2350', '#ff8c2b'] },
  { code: 'OR', name: 'Orchid Airways', model: 'network', bases: ['BKK', 'HKT'], longHaul: true, colours: ['#5b2a86', '#f7a6d8'] },
  { code: 'MR', name: 'Merlion Air', model: 'network', bases: ['SIN', 'KUL', 'DPS'], longHaul: true, colours: ['#12305c', '#f3b54a'] },
  { code: 'HK', name: 'Hikari', model: 'network', bases: ['HND', 'NRT', 'KIX', 'ICN'], longHaul: true, colours: ['#1a1a2e', '#e8384f'] },
  { code: 'JD', name: 'Jade Harbour', model: 'network', bases: ['HKG', 'PVG'], longHaul: true, colours: ['#0e6655', '#c8f0e0'] },
  { code: 'SX', name: 'Southern Star', model: 'network', bases: ['SYD', 'MEL', 'AKL'], longHaul: true, colours: ['#c2272d', '#ffffff'] },
  { code: 'IN', name: 'Indra Airways', model: 'network', bases: ['DEL', 'CMB'], longHaul: true, colours: ['#b7410e', '#ffd9a0'] },
  { code: 'SF', name: 'Safari Wings', model: 'network', bases: ['NBO', 'CPT'], longHaul: true, colours: ['#3b5323', '#f2c14e'] },
  { code: 'SW', name: 'Sunward', model: 'leisure', bases: ['DUS', 'HAM', 'STR', 'PMI', 'MUC'], longHaul: true, colours: ['#ffb703', '#e63946'] },
  { code: 'ML', name: 'Marelle', model: 'leisure', bases: ['MXP', 'VRN', 'FCO'], longHaul: true, colours: ['#0077a8', '#ffffff'] },
  { code: 'ZA', name: 'Ilhas Air', model: 'leisure', bases: ['PDL', 'FNC'], longHaul: false, colours: ['#0060a9', '#b4e1ff'] },
];
