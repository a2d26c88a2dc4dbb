/*
 * Renders a one-hour class at four moments and checks the status line, including both ends, which
 * don't count as live.
 */
import { render, screen } from "@testing-library/react-native";
import { loadPageTexts } from "@/i18n";
import { AlertCard } from "./AlertCard";

beforeAll(loadPageTexts);

const minute = 60_000;
/**
 * Months count from 0, so 4 is May.
 */
const start = new Date(2026, 4, 3, 9, 5).getTime();

test.each([
  ["on the day before", -24 * 60 * minute, "3 May, 9:05 AM • Ada"],
  ["at its start", 0, "9:05 AM • Ada"],
  ["a minute later", minute, "Live now • Ada"],
  ["after its end", 60 * minute, "9:05 AM • Ada"],
])("the status of a live class %s", (_, after, expected) => {
  // The clock must be set before rendering, because the card reads the time while it renders.
  jest.useFakeTimers({ now: start + after });
  const item = {
    id: 5,
    startTime: new Date(start).toISOString(),
    endTime: new Date(start + 60 * minute).toISOString(),
    srcType: 3,
    alertData: { title: "Owls", author: "Ada" },
  };
  render(<AlertCard item={item} />);
  screen.getByText(expected);
});
